namespace Drellix.Game.UI.Battle;

/// <summary>Stands on a thing that the player should find when it is out of sight.</summary>
public sealed class IndicatorTarget : Component
{
    [Setting("The kind of sign, as in the indicators' own ids.")] public int IndicatorId { get; private set; }
    [Setting("A sign over the thing while it is in sight.")] public bool NeedBoxIndicator { get; private set; }
    [Setting("An arrow at the edge while it is not.")] public bool NeedArrowIndicator { get; private set; } = true;
    [Setting("How far away it is.")] public bool NeedDistanceText { get; private set; } = true;
    [Setting] bool _showWhenEnable = true;
    [Setting("The sign goes when the thing is destroyed.")] bool _isTargetDestroyable = true;
    [Setting("Only while it is neither above nor below the picture.")] public bool OnlyShowWithinScreenHeight { get; private set; }
    [Setting("Keeps the sign on the picture, in sight or not.")] public bool ShowAtTopOrBottom { get; private set; }
    [Setting("The sign stays on what was destroyed.")] bool _remainWhenDestroy;
    [Inject] readonly SignalBus _signalBus;
    [Inject] readonly PlayerTransform _playerTransform;

    /// <summary>Without its rim, where the bars, the controls and little of a boss are.</summary>
    static readonly Area _middleOfPicture = new(UIRect.ScreenArea.Min + new Vector2(40, 276), UIRect.ScreenArea.Max - new Vector2(40, 190));

    BaseEnemy? _boss;

    /// <summary>Null until it is first drawn.</summary>
    public Indicator? Indicator { get; set; }

    /// <summary>World units on the map.</summary>
    public float GetDistanceFromPlayer => Vector2.Distance(_playerTransform.Squad.Position.Flat(), Transform.Position.Flat());

    /// <summary>Whether it stands on a boss of whom some part is in the picture, however far away his middle is.</summary>
    public bool IsBossSeen(Camera camera) => _boss is not null && camera.IsBodyIn(_boss, _middleOfPicture);

    public void Show()
    {
        if (OffScreenIndicator.Exists) OffScreenIndicator.Instance.Add(this);
    }

    public void Off()
    {
        if (OffScreenIndicator.Exists) OffScreenIndicator.Instance.Remove(this);
    }

    protected override void OnStarted()
    {
        if (Get<BaseEnemy>() is { IsBoss: true } boss) _boss = boss;
        // Things that cannot be hurt tell nothing of health.
        if (_isTargetDestroyable && _signalBus.IsDeclared<EnemyHealthChangeSignal>()) _signalBus.Subscribe<EnemyHealthChangeSignal>(OnHealthChange);
    }

    protected override void OnEnabled()
    {
        if (_showWhenEnable) Show();
    }

    protected override void OnDisabled() => Off();

    void OnHealthChange(EnemyHealthChangeSignal signal)
    {
        if (signal.currentHealth <= 0 && !_remainWhenDestroy) Off();
    }
}
