namespace Drellix.Game.Battle.Units;

/// <summary>Moves a mark to anywhere in a rectangle around its own place.</summary>
public sealed class RandomTransformPositionInRect : Component, IDoUpdateJob
{
    [Setting("The mark.", Required = true)] Transform _transformToSetPos;
    [Setting("World units to each side.")] float _halfWidth = 5;
    [Setting("World units up and down.")] float _halfHeight = 5;

    public void DoUpdateJob()
    {
        float x = World.Random.Range(-_halfWidth, _halfWidth), y = World.Random.Range(-_halfHeight, _halfHeight);
        _transformToSetPos.Position = (Transform.Position + new Vector3(x, y, 0)).WithZ(0);
    }
}
