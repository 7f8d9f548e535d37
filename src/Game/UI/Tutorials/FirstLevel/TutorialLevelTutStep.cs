using Drellix.Game.UI.Battle;

namespace Drellix.Game.UI.Tutorials;

/// <summary>
/// The very first battle. It begins with a bare vehicle; each lesson adds something to it: the gun, the prisoner, the skill.
/// The places of the level turn the pages.
/// </summary>
public sealed class TutorialLevelTutStep : TutorialStep
{
    /// <summary>Added to the vehicle's own health, so that nobody loses here.</summary>
    const float MoreHealth = 5000;

    /// <summary>Seconds in which one looks around, and of a short message.</summary>
    const float LookTime = 1, MessageTime = 2.5f;

    /// <summary>Orders of the controls that are spoken of, and of what lies on them, above the dark.</summary>
    const int ControlOrder = 50, GuideOrder = 60;

    const int FramesToWarmUp = 3, LessonsToGun = 2;

    [Setting("The dark while the skill is explained.")] SceneObject _bgPauseTime;
    [Setting] UIRect _textBox;
    [Setting] Label _tmpMessage;
    [Setting("Shown on the stick.")] SceneObject _handGuideControl;
    [Setting("Seconds.")] float _moveDoneExistTime = 2;
    [Setting("Seconds.")] float _getGunTextExistTime = 3;
    [Setting("Shown when the gun is taken.")] SceneObject? _getGunPickupParticle;
    [Setting("Lies over the button of the skill.")] Button _buttonTrans;
    [Setting("Gone until the lessons need them.")] SceneObject[] _offObjects = [];
    [Setting] SceneObject _drellixHealthCanvas;
    [Setting] Joystick _joystick;
    [Setting] VehicleSkillUI _skill;
    [Setting("Around the squad, once it can shoot.")] SceneObject _shootingRange;
    [Setting("Show the way to the prisoner.")] SceneObject[] _prisonTutEnableObject = [];
    [Inject] readonly PlayerCombat _playerCombat;
    [Inject] readonly DrellixPlayer _player;

    PlayerShooter _playerShooter;

    /// <summary>Counts the messages, so that an older one does not take a newer one away.</summary>
    int _message;

    /// <summary>How many lessons were reached.</summary>
    public int State { get; private set; }

    UIRect Stick => (UIRect)_joystick.Transform;

    UIRect SkillControl => (UIRect)_skill.Skill.Transform;

    public override void BeginTutorial()
    {
        base.BeginTutorial();
        Begin().Forget(this);
    }

    /// <summary>Also by its key, since the game stands still.</summary>
    public void OnClick_FireAbilityButton()
    {
        _buttonTrans.Object.Hide();
        ToggleTimePause(false);
        _skill.Tutorial_ForceActiveSkill();
        SkillControl.Order = null;
        _textBox.Object.Hide();
    }

    protected override void OnCreated()
    {
        _playerShooter = _player.Get<PlayerShooter>()!;
        _buttonTrans.OnClick.Add(OnClick_FireAbilityButton);
    }

    protected override void OnFrame()
    {
        if (_buttonTrans.Object.IsActive && World.Input.WentDown(Key.Space)) OnClick_FireAbilityButton();
    }

    protected override void SubscribeNeededSignal()
    {
        base.SubscribeNeededSignal();
        _signalBus.Subscribe<TutorialShiftStateSignal>(OnShift);
        _signalBus.Subscribe<TutorialCompleteSignal>(OnComplete);
        _signalBus.Subscribe<LevelStateChangedSignal>(OnLevelState);
        _signalBus.Subscribe<RescuedPOWSignal>(() => PointToPrison(false));
        StripDown().Forget(this);
    }

    void OnLevelState(LevelStateChangedSignal signal)
    {
        if (signal.State == LevelState.Started) TakeGunAway().Forget(this);
        else if (signal.State == LevelState.Victory && _isPerforming) _signalBus.Fire(new TutorialCompleteSignal { tutorialIndex = IndexOfTutorial });
        // Who has lost learns it all anew.
        else if (signal.State == LevelState.Defeat) Object.Hide();
    }

    /// <summary>Once everything has started.</summary>
    async Task StripDown()
    {
        await Delay.NextFrame();
        _drellixHealthCanvas.Hide();
        _shootingRange.Hide();
        foreach (var thing in _offObjects) thing.Hide();
    }

    /// <summary>Nobody is hurt who cannot shoot back.</summary>
    async Task TakeGunAway()
    {
        await Delay.NextFrame();
        if (State >= LessonsToGun) return;
        _playerShooter.Enabled = false;
        _playerCombat.SetHealthDamage(false);
    }

    /// <summary>The request comes while the squad is still in the air.</summary>
    async Task Begin()
    {
        await Delay.Until(() => LevelManager.Instance.State != LevelState.NotStarted);
        await Delay.NextFrame();
        _playerCombat.FreeWill(_playerCombat.GetMaxHeath() + MoreHealth, MoreHealth);
        await Delay.Seconds(LookTime);
        if (State > 0) return;
        _joystick.Object.Show();
        Stick.Order = ControlOrder;
        _handGuideControl.Show();
        Say(ScriptLocalization.move_using_joystick);
    }

    void OnShift(TutorialShiftStateSignal signal)
    {
        if (signal.tutorialIndex != IndexOfTutorial) return;
        int lesson = State++;
        switch (lesson)
        {
            case 0:
                Stick.Order = null;
                SayFor(ScriptLocalization.well_done_soldier, _moveDoneExistTime);
                break;
            case 1:
                TakeGun();
                break;
            case 2:
                // The gun may have opened it from afar.
                if (LevelManager.Instance.TotalRescuedPOWs > 0) break;
                PointToPrison(true);
                SayFor(ScriptLocalization.tut_rescue_pows, MessageTime);
                break;
            case 3:
                SayFor(ScriptLocalization.tut_drop_prisoner, MessageTime);
                break;
            case 4:
                ExplainSkill().Forget(this);
                break;
            case 5:
                SayFor(ScriptLocalization.tut_play_freestyle, MessageTime);
                break;
        }
    }

    void PointToPrison(bool isOn)
    {
        foreach (var thing in _prisonTutEnableObject) thing.SetActive(isOn);
    }

    void TakeGun()
    {
        _shootingRange.Show();
        _playerShooter.Enabled = true;
        _playerCombat.SetHealthDamage(true);
        _getGunPickupParticle?.Show();
        _drellixHealthCanvas.Show();
        SayFor(ScriptLocalization.handle_gunfire_keep_moving, _getGunTextExistTime);
        AudioManager.Play2DSfx("ui_powerup_select");
    }

    async Task ExplainSkill()
    {
        ToggleTimePause(true);
        _skill.Object.Show();
        SkillControl.Order = ControlOrder;
        Say(ScriptLocalization.mines_dangerous_use_ability);
        _buttonTrans.Object.Show();
        await Delay.Frames(FramesToWarmUp);
        _buttonTrans.Rect.Cover(SkillControl);
        if (_buttonTrans.Object.IsActive) _skill.Tutorial_SetEnableVisual();
    }

    void ToggleTimePause(bool isPaused)
    {
        _bgPauseTime.SetActive(isPaused);
        _textBox.Order = isPaused ? GuideOrder : null;
        StopTime(isPaused);
    }

    void Say(string text)
    {
        _message++;
        _tmpMessage.Text = text;
        // Each message comes in anew.
        _textBox.Object.Hide();
        _textBox.Object.Show();
    }

    void SayFor(string text, float seconds)
    {
        Say(text);
        HideLater(_message, seconds).Forget(this);
    }

    async Task HideLater(int message, float seconds)
    {
        await Delay.Seconds(seconds);
        if (message == _message) _textBox.Object.Hide();
    }

    void OnComplete(TutorialCompleteSignal signal)
    {
        if (signal.tutorialIndex != IndexOfTutorial) return;
        _isPerforming = false;
        StopTime(false);
        // Only a thumb cares on which side the skill lies.
        if (_joystick.IsByKeys) _recordManager.SetCompleteStep((int)TutorialIndex.SelectSkill);
        _signalBus.Unsubscribe<TutorialCompleteSignal>(OnComplete);
    }
}
