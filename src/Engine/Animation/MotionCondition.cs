/*
 * Tests one parameter against a number, or asks whether the state has played through. TryParse
 * turns the text of a way into a test and a slot once, so that Holds only has to compare floats
 * each frame.
 */
namespace Drellix.Engine.Animation;

readonly struct MotionCondition
{
    enum Test { End, Equal, NotEqual, Above, Below }

    readonly Test _test;
    readonly float _value;

    MotionCondition(Test test, int slot, float value) => (_test, Slot, _value) = (test, slot, value);

    /// <summary>The parameter it looks at, or -1.</summary>
    public int Slot { get; }

    /// <summary>
    /// The end test never reads the values, as its slot is -1; equality is exact, without
    /// tolerance.
    /// </summary>
    public bool Holds(float[] values, bool isOver) => _test switch
    {
        Test.End => isOver,
        Test.Equal => values[Slot] == _value,
        Test.NotEqual => values[Slot] != _value,
        Test.Above => values[Slot] > _value,
        _ => values[Slot] < _value,
    };

    public static bool TryParse(string text, Motions motions, out MotionCondition condition)
    {
        // The slot of -1 also tells MotionWay.Take that there is no trigger to switch off.
        condition = new MotionCondition(Test.End, -1, 0);
        if (text == "end") return true;
        if (text.StartsWith('!')) return TryMake(Test.Equal, text[1..], "0", motions, out condition);
        // Must come before the single "=", which would cut "Move!=1" into "Move!" and "1". A sign
        // at the very start is not accepted, as the name would be empty.
        if (text.IndexOf("!=") is > 0 and var different) return TryMake(Test.NotEqual, text[..different], text[(different + 2)..], motions, out condition);
        if (text.IndexOf('=') is > 0 and var equal) return TryMake(Test.Equal, text[..equal], text[(equal + 1)..], motions, out condition);
        return text.Split(' ', StringSplitOptions.RemoveEmptyEntries) switch
        {
            [var name, "above", var value] => TryMake(Test.Above, name, value, motions, out condition),
            [var name, "below", var value] => TryMake(Test.Below, name, value, motions, out condition),
            [var name] => TryMake(Test.NotEqual, name, "0", motions, out condition),
            _ => false,
        };
    }

    static bool TryMake(Test test, string name, string value, Motions motions, out MotionCondition condition)
    {
        condition = default;
        int slot = motions.SlotOf(Animator.IdOf(name.Trim()));
        // Fails for an unknown parameter or an unreadable number.
        if (slot < 0 || !Numbers.TryRead(value, out float number)) return false;
        condition = new MotionCondition(test, slot, number);
        return true;
    }
}
