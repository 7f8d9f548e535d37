/*
 * Swaps the ship for its wreck when Wreck is called, then lowers the wreck frame by frame from
 * where it stood.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>The wreck of a ship goes down.</summary>
public sealed class BattleShipWreckEvent : Component
{
    /// <summary>World units, and seconds.</summary>
    const float Depth = 2, Time = 2;

    [Setting("The ship as it fought; hidden by then.")] SceneObject _shipAliveModel;
    [Setting] SceneObject _shipWreckModel;

    public void Wreck()
    {
        _shipAliveModel.Hide();
        _shipWreckModel.Show();
        StartRoutine(Sink(_shipWreckModel.Transform));
    }

    IEnumerator<Wait> Sink(Transform wreck)
    {
        var start = wreck.Position;
        for (float time = 0; time < Time; time += World.Time.Delta)
        {
            // Z grows downwards. Counting from the start keeps the pace free of the frame rate:
            // after 1 second it is 2 * 1 / 2 = 1 unit down.
            wreck.Position = start + Vector3.UnitZ * (Depth * time / Time);
            yield return Wait.NextPlayedFrame;
        }
    }
}
