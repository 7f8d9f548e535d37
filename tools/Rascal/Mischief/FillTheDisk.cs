namespace Drellix.Rascal.Mischief;

/// <summary>The disk takes nothing any more, until the player makes room.</summary>
sealed class FillTheDisk : AMischief
{
    public override int Share => 4;

    public override string Do(Career career, Random chance)
    {
        var device = career.Device;
        device.IsDiskFull = !device.IsDiskFull;
        return device.IsDiskFull ? "full" : "room again";
    }
}
