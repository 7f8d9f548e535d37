using Drellix.Game.App.Time;

namespace Drellix.Rascal.Mischief;

/// <summary>Waits until something is about to end, and taps just then: it ends under the finger, or a moment before or after the tap.</summary>
sealed class MeetAnEnd : AMischief
{
    public override int Share => 15;

    /// <summary>Before the start goes on nobody knows what ends when.</summary>
    public override bool IsPossible(Career career) => !career.Device.IsLoading;

    public override string Do(Career career, Random chance)
    {
        var device = career.Device;
        var ends = Ends.Find(device);
        if (ends.Length == 0) return "nothing ends";
        var (what, at) = ends[chance.Next(ends.Length)];
        career.Pass(TimeSpan.FromSeconds(at - 1 - TimeUtils.GetCurrentTimestampInSeconds()));
        device.Frames(chance.Next(0, 70));
        if (!device.IsOn || career.Choose(chance) is not { } button) return $"{what} ends";
        var place = Fingers.MiddleOf(button);
        string name = Fingers.NameOf(button);
        device.Fingers.Press(place);
        device.Frames(chance.Next(0, 70));
        if (device.IsOn) device.Fingers.Release(place);
        return $"{what} ends with a tap on {name}";
    }
}
