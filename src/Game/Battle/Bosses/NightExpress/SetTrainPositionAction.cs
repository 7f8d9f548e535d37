namespace Drellix.Game.Battle.Bosses;

/// <summary>Puts a train where it enters, with a mark where it will stop; or sends the mark on, so that the train leaves ahead.</summary>
public abstract class ASetTrainPositionAction : AInstantAction
{
    [Setting("The train.", Required = true)] Transform _bossMoveTransform;
    [Setting("Looks where it goes; the train itself without one.")] Transform? _rotateBody;
    [Setting("Draws the wagons, which appear behind it.")] WagonCoupling? _wagons;
    [Setting("The mark.", Required = true)] Transform _targetMoveTransform;
    [Setting("The first time it comes from the right end of a lane.")] bool _startFromRight;
    [Setting("It enters and stops inside. Else it leaves.")] bool _stopInsideMap = true;

    bool _hasCome;

    protected Transform Train => _bossMoveTransform;

    protected Transform Body => _rotateBody ?? _bossMoveTransform;

    /// <summary>Where it appears, and where it stops.</summary>
    protected abstract (Vector3 From, Vector3 To) Enter(bool isFromRight);

    /// <returns>A place out of sight.</returns>
    protected abstract Vector3 Leave();

    protected override void Do()
    {
        if (!_stopInsideMap)
        {
            _targetMoveTransform.Position = Leave();
            return;
        }
        var (from, to) = Enter(_startFromRight && !_hasCome);
        _hasCome = true;
        Train.Position = from;
        _targetMoveTransform.Position = to;
        Body.Rotation = Heading.OfUnit(to - from);
        _wagons?.LineUp((to - from).Flat().Normal());
    }
}

/// <summary>On lanes, from either end.</summary>
public sealed class SetTrainPositionAction : ASetTrainPositionAction
{
    [Setting] TrainCoordinatesProvider _provider;

    protected override (Vector3 From, Vector3 To) Enter(bool isFromRight) =>
        _provider.GetCrossing(leftSide: !isFromRight && World.Random.Range(0, 2) == 0);

    protected override Vector3 Leave() => _provider.GetTrainTargetPositionOutSide(_provider.IsFacingLeft(Body), _provider.LaneOf(Train.Position));
}

/// <summary>From any side of its arena, along a way that is free.</summary>
public sealed class SetTrainPositionAction2 : ASetTrainPositionAction
{
    [Setting] RectCoordinateProvider _rectProvider;
    [Setting("The lanes on which it comes the first time.")] TrainCoordinatesProvider _trainProvider;

    protected override (Vector3 From, Vector3 To) Enter(bool isFromRight) =>
        isFromRight ? _trainProvider.GetCrossing(leftSide: false) : _rectProvider.GetRandomPositionInsideMiddle();

    protected override Vector3 Leave() => _rectProvider.GetOutSidePosition(Train.Position, Body.Forward);
}
