namespace Drellix.Game.Battle.Units;

/// <summary>Lays links along an object that is stretched between two places: as many as fit, each of its own length.</summary>
public sealed class LinkRow : Component
{
    [Setting("Holds the links. They begin at the far end, so that they fly with whatever hangs there.", Required = true)] Transform _links;
    [Setting("World units from one link to the next.")] float _pitch = 0.9f;

    protected override void OnLate()
    {
        float length = Transform.Scale.Z;
        _links.LocalScale = _links.LocalScale with { Z = 1 / length };
        for (int i = 0; i < _links.ChildCount; i++) _links.Children[i].Object.SetActive((i + 0.5f) * _pitch < length);
    }
}
