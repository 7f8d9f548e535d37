namespace Drellix.Rascal.Mischief;

/// <summary>Wins quickly: hits all who are awake, or everybody, again and again, and drives through the gate once it is open.</summary>
sealed class BeatEnemies : AMischief
{
    /// <summary>Frames from one blow to the next.</summary>
    const int Pause = 20;

    public override int Share => 120;

    public override bool IsPossible(Career career) => Battlefield.Of(career.Device) is { IsFought: true, IsSquadAlive: true };

    public override string Do(Career career, Random chance)
    {
        bool isThorough = chance.Next(3) > 0, isSafe = chance.Next(4) > 0;
        int percent = chance.Next(3, 40), blows = chance.Next(1, 40);
        for (int i = 1; i < blows && Battlefield.Of(career.Device) is { IsFought: true } field; i++)
        {
            field.HitEnemies(isThorough, percent);
            if (isSafe) field.Repair();
            career.Device.Frames(Pause);
        }
        string met = Coincidence.Meet(career, chance, field =>
        {
            field.HitEnemies(isThorough, percent);
            field.PassGate();
        });
        return $"{blows} blows{(isThorough ? " for everybody" : "")}, {met}";
    }
}
