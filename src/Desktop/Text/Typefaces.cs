using SkiaSharp;

namespace Drellix.Desktop.Text;

/// <summary>The game's typeface, and for letters that it lacks the system's, in the forms of the player's language.</summary>
public sealed class Typefaces
{
    static readonly string[] _chinese = ["Noto Sans CJK SC", "Noto Sans SC", "Microsoft YaHei", "PingFang SC"];
    static readonly string[] _taiwanese = ["Noto Sans CJK TC", "Noto Sans TC", "Microsoft JhengHei", "PingFang TC"];
    static readonly string[] _japanese = ["Noto Sans CJK JP", "Noto Sans JP", "Yu Gothic UI", "Meiryo", "Hiragino Sans"];
    static readonly string[] _korean = ["Noto Sans CJK KR", "Noto Sans KR", "Malgun Gothic", "Apple SD Gothic Neo"];
    static readonly string[] _thai = ["Noto Sans Thai", "Leelawadee UI", "Thonburi"];

    static readonly Lazy<SKTypeface[]> _own = new(static () => InterPackage.Read("SemiBold", "Bold"));

    readonly Dictionary<(string Family, bool IsBold), SKTypeface?> _families = [];

    /// <summary>The game's own face for a voice.</summary>
    public static SKTypeface Own(FontVoice voice) => _own.Value[voice == FontVoice.Body ? 0 : 1];

    public static bool IsOwn(SKTypeface face) => Array.IndexOf(_own.Value, face) >= 0;

    /// <summary>A face that has the letter; a search takes milliseconds, so callers remember the answer.</summary>
    /// <param name="language">Code such as "ja"; Chinese, Japanese and Korean share letters but not their forms.</param>
    public SKTypeface Find(int letter, FontVoice voice, string language)
    {
        var own = Own(voice);
        if (Has(own, letter)) return own;
        foreach (string family in FamiliesFor(letter, language))
            if (Family(family, own) is { } face && Has(face, letter)) return face;
        return SKFontManager.Default.MatchCharacter(null, own.FontStyle, [language], letter) ?? own;
    }

    static bool Has(SKTypeface face, int letter)
    {
        using var font = new SKFont(face);
        return font.ContainsGlyph(letter);
    }

    static string[] FamiliesFor(int letter, string language) => letter switch
    {
        >= 0x0E00 and < 0x0E80 => _thai,
        >= 0x3040 and < 0x3100 => _japanese,
        >= 0x1100 and < 0x1200 or >= 0x3130 and < 0x3190 or >= 0xAC00 and < 0xD7B0 => _korean,
        >= 0x2E80 and < 0xA000 or >= 0xF900 and < 0xFB00 or >= 0xFF00 and < 0xFFF0 or >= 0x20000 and < 0x32000 => language switch
        {
            "ja" => _japanese,
            "ko" => _korean,
            "zh-TW" or "zh-Hant" => _taiwanese,
            _ => _chinese,
        },
        _ => [],
    };

    SKTypeface? Family(string name, SKTypeface like)
    {
        var key = (name, like == Own(FontVoice.Display));
        if (!_families.TryGetValue(key, out var face)) _families[key] = face = SKFontManager.Default.MatchFamily(name, like.FontStyle);
        return face;
    }
}
