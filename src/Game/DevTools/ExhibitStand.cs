namespace Drellix.Game.DevTools;

/// <summary>
/// Puts what the program was told to show into its scene. In a battle a vehicle joins the squad, a unit stands in front of it, and a shot
/// flies again and again.
/// </summary>
[Order(-500)]
public sealed class ExhibitStand : Component
{
    /// <summary>World units down the map to where shots go.</summary>
    const float Reach = 9;

    [Setting("Seconds between two shots.")] float _between = 1.5f;
    [Inject] readonly UserRecordManager _record;
    [Inject] readonly SignalBus _signalBus;

    protected override void OnCreated()
    {
        if (World.Part<Exhibit>().Template is not { } template) return;
        // Screens wake invisible, until the game opens them.
        if (template.Transform is UIRect) ((UIRect)World.Content.Make(template, Transform).Transform).Alpha = 1;
        else if (template.GetBelow<GunProcessor>(withInactive: true) is { } gun) TrialSquad.Put(_record, gun.VehicleID);
        else StartRoutine(Show(template));
    }

    IEnumerator<Wait> Show(SceneObject template)
    {
        yield return Wait.NextFrame;
        // The squad fires all the time, and must not end the show.
        if (template.Get<BaseEnemy>() is not null) Reinforcements.SendOut(template, Transform.Position, _signalBus)?.Guard();
        else if (template.Get<VlyBullet>() is null && template.Get<IBezierBullet>() is null) World.Content.Make(template, Transform);
        else
        {
            while (true)
            {
                ShotStand.Fire(template, Transform.Position, Transform.Position - Vector3.UnitY * Reach);
                yield return Wait.Seconds(_between);
            }
        }
    }
}
