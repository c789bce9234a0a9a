import { View } from 'react-native';
import { HtmlView } from '@/ui/richText/HtmlView';
import { useThemeStyles } from '@/ui/theme';
import { Sample } from '../Sample';

const text = `
  <h1>Heading one</h1><h2>Heading two</h2><h3>Heading three</h3>
  <p>A paragraph with <b>bold</b>, <i>italic</i>, <u>underlined</u> and <s>struck</s> words,
  <b><i>both</i></b> and a <a href="https://example.com">link</a> that opens.</p>
  <p>A second one<br>with a line of its own.</p>
  <ul><li>First</li><li>Second, which is long enough to need a second line of the page
    <ol><li>Inner</li><li>Inner too</li></ol></li><li>Third</li></ul>
  <blockquote>A quotation, set in.</blockquote>
  <p>عنوان البحث <b>بالعربية</b> 🎓</p>
  <script>alert(1)</script><img src="x" onerror="alert(1)" alt="The picture's words">
`;

export function RichText() {
  const { baseStyles } = useThemeStyles();
  return (
    <Sample title="Formatted text">
      <View style={[baseStyles.bgUI7, baseStyles.br4, baseStyles.p16]}>
        <HtmlView html={text} />
      </View>
    </Sample>
  );
}
