namespace Drellix.Game.Battle.Bosses;

/// <summary>Puts a train at an end of a lane, with a mark where it will stop; or sends the mark on, so that the train leaves ahead.</summary>
public sealed class SetTrainPositionAction : AInstantAction
{
    [Setting] TrainCoordinatesProvider _provider;
    [Setting("The train.", Required = true)] Transform _bossMoveTransform;
    [Setting("Looks where it goes; the train itself without one.")] Transform? _rotateBody;
    [Setting("Draws the wagons, which appear behind it.")] WagonCoupling? _wagons;
    [Setting("The mark.", Required = true)] Transform _targetMoveTransform;
    [Setting("The first time it comes from the right end of a lane, then from either.")] bool _startFromRight;
    [Setting("It enters and stops inside. Else it leaves.")] bool _stopInsideMap = true;

    bool _hasCome;

    Transform Body => _rotateBody ?? _bossMoveTransform;

    protected override void Do()
    {
        if (_stopInsideMap) Enter();
        else Leave();
    }

    void Leave()
    {
        float lane = _provider.LaneOf(_bossMoveTransform.Position);
        _targetMoveTransform.Position = _provider.GetTrainTargetPositionOutSide(_provider.IsFacingLeft(Body), lane);
    }

    void Enter()
    {
        bool isFirst = _startFromRight && !_hasCome, leftSide = !isFirst && World.Random.Range(0, 2) == 0;
        _hasCome = true;
        float lane = _provider.GetRandomYPosition();
        _bossMoveTransform.Position = _provider.GetTrainPositionWithY(leftSide, lane);
        _targetMoveTransform.Position = _provider.GetTrainTargetPositionInSide(!leftSide, lane);
        var ahead = _targetMoveTransform.Position - _bossMoveTransform.Position;
        Body.Rotation = Heading.OfUnit(ahead);
        _wagons?.LineUp(ahead.Flat().Normal());
    }
}
