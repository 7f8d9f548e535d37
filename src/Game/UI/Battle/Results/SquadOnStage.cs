namespace Drellix.Game.UI.Battle;

/// <summary>Shows the vehicles that have fought on the stage beside it, at its places "Vehicle0" and on.</summary>
public sealed class SquadOnStage : Component
{
    const string Place = "Vehicle";

    /// <summary>How much larger one is that has nobody beside it.</summary>
    const float Alone = 1.3f;

    [Setting("By the ids of their vehicles.", Names = "Template")] string[] _models = [];

    [Inject] readonly IndexDriver _squad;

    protected override void OnStarted()
    {
        if (Get<Stage>()?.Model is not { } scene) return;
        int shown = 0;
        for (int slot = 0; slot < UserRecordManager.SlotCount; slot++)
        {
            int vehicle = _squad.TryGetIDBySlot(slot, ItemType.Car);
            if (vehicle < 0 || scene.Transform.Find($"{Place}{shown}") is not { } place) continue;
            World.Content.Make(_models[vehicle], place);
            shown++;
        }
        if (shown == 1) scene.Transform.Find($"{Place}0")!.LocalScale *= Alone;
    }
}
