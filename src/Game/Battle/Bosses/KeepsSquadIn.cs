namespace Drellix.Game.Battle.Bosses;

/// <summary>
/// Keeps the squad on the floor of an arena. Walls alone do not: what nothing holds up, such as a train, presses it through them.
/// </summary>
public sealed class KeepsSquadIn : Component
{
    [Setting("Ends where the walls begin.")] RectanglePath _floor;
    [Inject] readonly DrellixPlayer _player;

    protected override void OnEnabled() => StartRoutine(Keep());

    /// <summary>After each step's pushes, so that nobody sees it outside.</summary>
    IEnumerator<Wait> Keep()
    {
        while (true)
        {
            yield return Wait.Step;
            var squad = _player.Transform;
            var place = squad.Position.Flat();
            var inside = _floor.Clamp(place);
            if (inside != place) squad.Position = inside.At(squad.Position.Z);
        }
    }
}
