namespace Drellix.Rascal.Mischief;

/// <summary>A slow machine or a fast one, or one that stands still for a moment.</summary>
sealed class ChangePictureRate : AMischief
{
    static readonly float[] _rates = [60, 60, 30, 17, 120];

    public override bool IsPossible(Career career) => career.Device.IsInBattle;

    public override string Do(Career career, Random chance)
    {
        if (chance.Next(2) == 0)
        {
            float seconds = chance.Next(1, 20) * 0.1f;
            career.Device.Frame(seconds);
            return $"a picture of {seconds:0.0} s";
        }
        float rate = _rates[chance.Next(_rates.Length)];
        career.Device.FrameTime = 1 / rate;
        return $"{rate} a second";
    }
}
