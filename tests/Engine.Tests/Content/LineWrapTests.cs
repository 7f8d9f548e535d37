/*
 * Checks that markup is broken into lines of at most 36 characters, and that text which already
 * fits, or which can't be read as markup, comes back as it was. Each case holds the written text
 * and the wrapped text.
 */
using Drellix.Engine.Content.Checking;

namespace Drellix.Engine.Tests.Content;

public class LineWrapTests
{
    [Theory]
    [InlineData("""
        <A>  <B x="1"/><B  x="2"/>
          <C/></A>
        """, """
        <A>  <B x="1"/><B  x="2"/>
          <C/></A>
        """)]
    [InlineData("""
        <A>
          <B name="Tank"><Gun/> <Gun/> <Body size="1 1 2"/></B> <B/></A>
        """, """
        <A>
          <B name="Tank">
            <Gun/> <Gun/>
            <Body size="1 1 2"/>
          </B>
          <B/>
        </A>
        """)]
    [InlineData("""
        <A size="1 1 2.5" colour="ink" of="1 2, 3 4; 5 6, 7 8; 1 2, 3 4, 5 6, 7 8, 9 0, 1 2, 3 4; 5 6" bevel="0"/>
        """, """
        <A size="1 1 2.5" colour="ink"
          of="1 2, 3 4; 5 6, 7 8;
              1 2, 3 4, 5 6, 7 8, 9 0, 1 2,
              3 4;
              5 6"
          bevel="0"/>
        """)]
    [InlineData("""
        <A d="M29 5L35 5C36 5 37 5 37 7zM1 1L2 2z" fill="ink"/>
        """, """
        <A d="M29 5 L35 5 C36 5 37 5 37 7 z
              M1 1 L2 2 z"
          fill="ink"/>
        """)]
    [InlineData("""
        <A><!-- Whoever reads it wants to see all of it. --><B>a2 - a2 . | c3 - e3 - | f2 - f2 . | a2 -</B></A>
        """, """
        <A>
          <!--
            Whoever reads it wants to see
            all of it.
          -->
          <B>
            a2 - a2 . | c3 - e3 - |
            f2 - f2 . | a2 -
          </B>
        </A>
        """)]
    [InlineData("""<A at="1 2 3 4 5 6 7 8" turn="1 2 3 4><B/>""", """<A at="1 2 3 4 5 6 7 8" turn="1 2 3 4><B/>""")]
    public void Long_lines_are_wrapped(string written, string wrapped)
    {
        // At 36 the long "of" list breaks after each semicolon first, and a part that is still too
        // long breaks at its commas: six spaces plus "1 2, 3 4, 5 6, 7 8, 9 0, 1 2," make 35, so
        // "3 4;" goes to the next line.
        var wrap = new LineWrap(36);
        Assert.Equal(wrapped, wrap.Wrap(written));
        // Wrapping must settle in one pass, or a file would change each time it is wrapped.
        Assert.Equal(wrapped, wrap.Wrap(wrapped));
    }
}
