namespace Drellix.Game.DevTools.Stands;

/// <summary>Lights a lamp for a moment, to show which action of a script runs.</summary>
public sealed class LampAction : ANormalAction
{
    [Setting("What burns.")] SceneObject _flame;
    [Setting("Seconds.")] float _time = 0.5f;

    public override void Execute()
    {
        base.Execute();
        _flame.Show();
        After(_time, End);
    }

    protected override void OnStopped() => _flame.Hide();
}
