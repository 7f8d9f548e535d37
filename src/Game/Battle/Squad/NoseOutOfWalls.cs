namespace Drellix.Game.Battle.Squad;

/// <summary>
/// Draws a vehicle back a little where its nose would be seen inside a wall or over a pit: what stops it is shorter than the vehicle looks.
/// </summary>
public sealed class NoseOutOfWalls : Component
{
    /// <summary>World units: half the width that has to be free, and how fast it moves.</summary>
    const float HalfWidth = 0.4f, Speed = 5;

    [Setting("World units from the middle to the bumper.")] float _length = 1.5f;

    float _back;

    protected override void OnStep()
    {
        var way = -Transform.Forward.Flat().Normal();
        var middle = Transform.Parent!.Position.Flat();
        const int walls = LevelServices.RAYCAST_BLOCK_WHEELS;
        bool isNear = World.Physics.CircleCast(middle, HalfWidth, way, _length - HalfWidth, walls, out var wall, triggers: false);
        float free = isNear ? wall.Distance + HalfWidth : _length;
        float back = Vectors.Toward(_back, _length - free, Speed * GameTime.StepLength);
        if (back == 0 && _back == 0) return;
        _back = back;
        Transform.Position = (middle - way * back).At(Transform.Position.Z);
    }
}
