namespace Drellix.Game.UI.Battle;

/// <summary>Lets one see the squad with its health, a boss with its parts or a mark of danger through controls while it is below them.</summary>
public sealed class FadeOverFight : Component
{
    const float Faded = 0.3f, FadedOverMark = 0.4f;

    /// <summary>Opacity a second.</summary>
    const float Speed = 4;

    /// <summary>World units from the squad's middle to its edge.</summary>
    const float SquadSize = 1.1f;

    /// <summary>The bar with its health, in canvas units from the squad.</summary>
    static readonly Area _health = new(new Vector2(-94, -132), new Vector2(94, -100));

    [Setting("Also while something with SeenThroughControls is below them.")] bool _showsMarks;
    [Inject] readonly PlayerTransform _squad;

    UIRect Controls => (UIRect)Transform;

    protected override void OnFrame() => Controls.Alpha = Vectors.Toward(Controls.Alpha, Goal(), Speed * World.Time.Delta);

    float Goal()
    {
        if (World.Scenery.Cameras.Main is not { } camera) return 1;
        return IsOverFight(camera) ? Faded : _showsMarks && IsOverMark(camera) ? FadedOverMark : 1;
    }

    bool IsOverFight(Camera camera)
    {
        var squad = _squad.Squad.Position;
        if (IsOver(camera, squad, SquadSize) || Controls.CanvasArea.Touches(_health.Moved(camera.WorldToCanvas(squad).Flat()))) return true;
        foreach (var enemy in LevelManager.Instance.AliveEnemies)
            if (enemy.IsAlive() && (enemy.IsBoss || enemy is ABossPart) && enemy.Object.IsActive && IsOver(camera, enemy)) return true;
        return false;
    }

    bool IsOverMark(Camera camera)
    {
        foreach (var mark in World.Part<List<SeenThroughControls>>())
            if (IsOver(camera, mark.Transform.Position, mark.Radius)) return true;
        return false;
    }

    /// <summary>Its head counts too: that is higher in the picture than the ground it stands on.</summary>
    bool IsOver(Camera camera, BaseEnemy boss)
    {
        var place = boss.Transform.Position;
        return IsOver(camera, place, boss.EnemySize) || IsOver(camera, place - Vector3.UnitZ * boss.EnemyHeight, boss.EnemySize);
    }

    bool IsOver(Camera camera, Vector3 middle, float size)
    {
        var area = Controls.CanvasArea;
        var place = camera.WorldToCanvas(middle).Flat();
        float reach = Vector2.Distance(place, camera.WorldToCanvas(middle + Vector3.UnitX * size).Flat());
        return Vector2.Distance(place, Vector2.Clamp(place, area.Min, area.Max)) < reach;
    }
}
