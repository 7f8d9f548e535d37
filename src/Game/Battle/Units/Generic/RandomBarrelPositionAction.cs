namespace Drellix.Game.Battle.Units;

/// <summary>Spreads the muzzles of a gun over an arc, one world unit from its middle.</summary>
public sealed class RandomBarrelPositionAction : AInstantAction
{
    [Setting("The middle; the arc lies ahead of it.")] Transform _forwardPivot;
    [Setting(Required = true)] Transform[] _barrels = [];
    [Setting("Degrees of the arc.")] float _range = 50;

    protected override void Do()
    {
        var ahead = _forwardPivot.Forward;
        for (int i = 0; i < _barrels.Length; i++)
        {
            float turn = _barrels.Length > 1 ? _range * ((float)i / (_barrels.Length - 1) - 0.5f) : 0;
            _barrels[i].Position = _forwardPivot.Position + ahead.Flat().Normal().Turned(turn).At(ahead.Z);
        }
    }
}
