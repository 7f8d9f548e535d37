namespace Drellix.Game.UI.Home;

/// <summary>How the cells of a group appear.</summary>
public abstract class AGroupAnim : Component
{
    bool _isComplete;

    protected AGroupLayout _groupLayout = null!;

    /// <summary>Runs whenever the reveal ends. It may run twice: when a tap skips the rest, and after the last cell.</summary>
    public Action? CompleteAction { get; set; }

    public bool IsComplete
    {
        get => _isComplete;
        protected set
        {
            _isComplete = value;
            if (value) CompleteAction?.Invoke();
        }
    }

    public void SetGroupLayout(AGroupLayout layout) => _groupLayout = layout;

    public void Init()
    {
        StopRoutines();
        _isComplete = false;
        InitAnim();
    }

    public abstract void ShowAnim();

    protected abstract void InitAnim();
}
