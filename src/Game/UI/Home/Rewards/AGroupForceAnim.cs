namespace Drellix.Game.UI.Home;

/// <summary>A tap shows all cells at once.</summary>
public abstract class AGroupForceAnim : AGroupAnim
{
    protected override void OnFrame()
    {
        if (IsComplete || !World.Input.PointerWentDown) return;
        IsComplete = true;
        ForceShow();
    }

    protected abstract void ForceShow();
}
