/*
 * Starts a sound and stops it on both ways out: End when the stop condition holds, Dispose when
 * left while running.
 */
namespace Drellix.Game.Battle.Units;

/// <summary>A sound that goes on until the stop condition holds.</summary>
public sealed class PlayLoopSfxWithConditionAction : AConditionalAction
{
    [Setting(Names = "Sound", Required = true)] string _sfx = "";

    public override void Execute()
    {
        base.Execute();
        // Never starts the sound if the condition holds already.
        if (IsStopped) End();
        else AudioManager.Play2DSfx(_sfx);
    }

    public override void End()
    {
        AudioManager.StopSpecificSfx(_sfx);
        base.End();
    }

    public override void Dispose()
    {
        // IsRunning is read before the base disposes the action.
        if (IsRunning) AudioManager.StopSpecificSfx(_sfx);
        base.Dispose();
    }

    protected override void Step()
    {
        if (IsStopped) End();
    }
}
