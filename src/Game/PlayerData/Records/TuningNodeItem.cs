namespace Drellix.Game.PlayerData;

/// <summary>A tuning node that a vehicle has unlocked; its level starts at 0.</summary>
[Coming]
public sealed class TuningNodeItem
{
    public int ID { get; set; }

    public int Level { get; set; }
}
