namespace Drellix.Game.Battle.Missions.Defence;

/// <summary>Breaks the parts of something large, one at a time.</summary>
public sealed class PartExplosion : Component
{
    [Setting("In the order in which they break.")] SmallPartModel[] _partModels = [];

    int _currentPartIndex;

    public void NextPart()
    {
        if (_currentPartIndex >= _partModels.Length) return;
        _partModels[_currentPartIndex].Explode();
        _currentPartIndex++;
    }
}
