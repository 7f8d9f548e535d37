namespace Drellix.Engine.Tweens;

/// <summary>What content writes for a tween: one to three numbers, or a colour.</summary>
public readonly struct TweenAmount
{
    readonly int _count;
    readonly TweenValue _value;

    TweenAmount(int count, in TweenValue value) => (_count, _value) = (count, value);

    /// <summary>One number is a way to the right, a turn on the screen, or all sides of a size.</summary>
    internal TweenValue For(TweenedPart part) => part switch
    {
        TweenedPart.Turn when _count == 1 => new TweenValue(0, 0, _value.X),
        TweenedPart.Scale when _count == 1 => new TweenValue(_value.X, _value.X, _value.X),
        TweenedPart.Scale when _count == 2 => _value with { Z = 1 },
        TweenedPart.Size when _count == 1 => new TweenValue(_value.X, _value.X),
        _ => _value,
    };

    public static bool TryParse(string? text, Palette palette, out TweenAmount amount)
    {
        var words = (text ?? "").Split(' ', StringSplitOptions.RemoveEmptyEntries);
        var numbers = new double[3];
        amount = default;
        bool areNumbers = words.Length is > 0 and <= 3;
        for (int i = 0; areNumbers && i < words.Length; i++)
            areNumbers = Numbers.TryRead(words[i], out numbers[i]);
        if (areNumbers) amount = new TweenAmount(words.Length, new TweenValue(numbers[0], numbers[1], numbers[2]));
        else if (palette.TryRead(text ?? "", out Colour colour)) amount = new TweenAmount(4, TweenValue.Of(colour));
        else return false;
        return true;
    }
}
