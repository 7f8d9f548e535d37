using Drellix.Desktop.Text;

namespace Drellix.Desktop.Tests.Text;

public class LettersTests
{
    [Theory]
    [InlineData("Go!", "G|o|!")]
    [InlineData("ที่นี่", "ที่|นี่")] // a vowel and a tone above one consonant
    [InlineData("น้ำมัน", "น้ำ|มั|น")] // the vowel after the tone reaches above the consonant too
    [InlineData("ดี\u200Bมาก\u200B", "ดี|ม|า|ก")] // the end of a Thai word is invisible
    [InlineData("e\u0301t", "e\u0301|t")]
    [InlineData("a🚙b", "a|🚙|b")]
    [InlineData("\u0301", "\u0301")]
    [InlineData("a\u0301\u0302\u0303\u0304\u0305", "a\u0301\u0302\u0303|\u0304\u0305")] // no letter is longer than its key
    public void Marks_belong_to_the_letter_that_carries_them(string text, string letters)
    {
        var found = new List<string>();
        foreach (ulong letter in new Letters(text)) found.Add(Letters.Spell(letter));
        Assert.Equal(letters, string.Join('|', found));
    }
}
