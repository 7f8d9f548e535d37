namespace Drellix.Game.Battle.Missions.Defence;

/// <summary>Carries an airship to and fro over what it attacks. One that flew on for ever could never be beaten.</summary>
public sealed class AirshipMove : ANormalAction
{
    [Setting] Transform _moveTransform;
    [Setting("World units a second.")] float _speed = 0.9f;
    [Setting("World units beyond the target at which it turns back.")] float _beyond = 9;
    [Inject] readonly IEnemyTarget _target;

    float _way = -1;

    protected override void Step()
    {
        var place = _moveTransform.Position;
        float passed = (place.Y - _target.GetCurrentTargetPosition().Y) * _way;
        if (passed > _beyond) _way = -_way;
        _moveTransform.Position = place + new Vector3(0, _way * _speed * GameTime.StepLength, 0);
    }
}
