namespace Drellix.Game.Battle.Bosses;

/// <summary>Keeps a mark high above the ground where the player sees the squad behind it.</summary>
public sealed class ProjectPlayerTransformAction : AConditionalAction
{
    [Setting("The mark.", Required = true)] Transform _projectResult;
    [Setting("Its height: below 0 is above the ground.")] float _zCoor;
    [Inject] readonly PlayerTransform _playerTransform;

    protected override void Step()
    {
        if (IsStopped) End();
        else if (World.Scenery.Cameras.Main?.ThroughToPlane(_playerTransform.GetPosition, _zCoor) is { } place) _projectResult.Position = place;
    }
}
