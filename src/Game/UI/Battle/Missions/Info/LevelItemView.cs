/*
 * Shows one stage as a toggle that is open, locked or won, and fires a signal carrying itself when
 * clicked, leaving it to the listener to decide whether the stage may be chosen.
 */
namespace Drellix.Game.UI.Battle;

/// <summary>A stage of a mission in their row.</summary>
public sealed class LevelItemView : Component
{
    [Setting] Toggle _button;
    [Setting("Shown on one that was won.")] SceneObject _check;
    [Inject] readonly SignalBus _signalBus;

    readonly ChooseLevelSignal _chooseLevelSignal = new();

    public int Index { get; private set; }

    public bool IsUnlock { get; private set; }

    public void SetData(int index, bool isUnlocked, bool isWon)
    {
        Index = index;
        IsUnlock = isUnlocked;
        _button.IsOff = !isUnlocked;
        // The index starts at 0 and the label at 1, so index 0 reads "1".
        _button.Text = isUnlocked ? $"{index + 1}" : "";
        _button.Icon = isUnlocked ? null : "lock";
        _check.SetActive(isWon);
    }

    public void Choose(bool isChosen) => _button.Show(isChosen);

    protected override void OnCreated()
    {
        // One signal object serves each click, so its item is set just once.
        _chooseLevelSignal.item = this;
        _button.OnClick.Add(() => _signalBus.Fire(_chooseLevelSignal));
    }
}
