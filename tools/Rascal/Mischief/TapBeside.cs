namespace Drellix.Rascal.Mischief;

/// <summary>In a window of another shape there are bars beside the picture: begins a touch there, or ends one.</summary>
sealed class TapBeside : AMischief
{
    public override int Share => 5;

    public override string Do(Career career, Random chance)
    {
        if (career.Choose(chance) is not { } button) return "nothing there";
        var fingers = career.Device.Fingers;
        Vector2 inside = Fingers.MiddleOf(button), outside = inside + new Vector2(chance.Next(2) == 0 ? -2000 : 2000, 0);
        bool isBegun = chance.Next(2) == 0;
        fingers.Press(isBegun ? outside : inside);
        career.Device.Frames(chance.Next(0, 5));
        fingers.Release(isBegun ? inside : outside);
        return $"{(isBegun ? "to" : "from")} {Fingers.NameOf(button)}";
    }
}
