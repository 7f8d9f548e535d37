namespace Drellix.Game.UI.Home;

/// <summary>Makes the button of something that the player doesn't have yet look closed. A tap on it still says when it opens.</summary>
public sealed class FeatureLock : Component
{
    [Setting("What the button leads to.")] Feature _feature;
    [Setting] Button _button;
    [Setting("The padlock.")] SceneObject _lock;
    [Inject] readonly UserRecordManager _player;

    protected override void OnCreated()
    {
        // Something may have opened in another tab.
        Listen<ChangeTabSignal>(Show);
        Show();
    }

    void Show()
    {
        bool isClosed = !_player.IsOpen(_feature);
        _button.IsOff = isClosed;
        _lock.SetActive(isClosed);
    }
}
