namespace Drellix.Game.Battle.Level;

/// <summary>Something that is only seen while it runs along its curve.</summary>
public sealed class MoveBaseOnSpriteShape : ABezierMovement
{
    [Setting("What is seen.")] SceneObject _visual;

    /// <param name="duration">Seconds for the whole curve.</param>
    public void SetSpeed(float duration) => _speed = _path.Length / duration;

    protected override void OnCreated() => _visual.Hide();

    protected override void OnInit() => _visual.Show();

    protected override void OnEndMove() => _visual.Hide();
}
