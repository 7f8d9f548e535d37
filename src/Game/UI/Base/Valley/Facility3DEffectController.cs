namespace Drellix.Game.UI.Base;

/// <summary>Dust over a building that grows, and a small feast when it is finished.</summary>
public sealed class Facility3DEffectController : Component
{
    [Setting("Goes on for as long as the work does.")] SceneObject _buildingProcessFX;
    [Setting] SceneObject _upgradeSuccessFX;

    SceneObject? _process, _success;

    public void PlayBuildingProcessFX()
    {
        _process ??= World.Content.Make(_buildingProcessFX, Transform);
        _process.Show();
    }

    public void StopBuildingProcessFX() => _process?.Hide();

    public void PlayUpgradeSuccessFX()
    {
        _success ??= World.Content.Make(_upgradeSuccessFX, Transform);
        _success.Hide();
        _success.Show();
    }

    /// <summary>It would play again with the next look at the valley.</summary>
    protected override void OnDisabled() => _success?.Hide();
}
