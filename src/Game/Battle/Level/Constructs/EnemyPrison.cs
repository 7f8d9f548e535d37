namespace Drellix.Game.Battle.Level;

/// <summary>Holds prisoners until it is shot open. One of them rides along, the others wait outside for a lift.</summary>
public sealed class EnemyPrison : ADestroyableConstruct
{
    /// <summary>World units from the prison to where they wait.</summary>
    const float WayOut = 2.4f;

    [Setting("Who waits outside. Left out, nobody does.")] SceneObject? _prisonerPrefab;
    [Inject] readonly DrellixPlayer _player;

    int _prisonID;

    /// <summary>Counted by the level, from 0.</summary>
    public void SetID(int id) => _prisonID = id;

    protected override void OnExploded(KilledBy killedBy)
    {
        LevelManager.Instance.RescuePOW(_prisonID, Transform.Position);
        AudioManager.Play2DSfx("pow_rescue");
        if (_prisonerPrefab is not null) LetOut(_prisonerPrefab);
    }

    /// <summary>Towards the squad, to where one can drive.</summary>
    void LetOut(SceneObject template)
    {
        var here = Transform.Position.WithZ(0);
        var goal = here + (_player.Transform.Position.WithZ(0) - here).Normal() * WayOut;
        if (World.Paths.Nearest(goal) is { } free) goal = free.Position;
        PoolServices.SpawnObject(template, here).Object.Get<Prisoner>()!.MoveOutFromPrison(_prisonID, goal);
    }
}
