namespace Drellix.Game.App.Signals;

/// <summary>Who or what destroyed an enemy.</summary>
public enum KilledBy { PlayerShot, PlayerTackle, EnemyTackle, Other }

public enum EnemyVisualType { Normal, Freeze }

/// <summary>Where extra health comes from.</summary>
public enum VirtualHealthType { FromAbility, FromHealingPower }

/// <summary>The tabs of the home screen, from left to right.</summary>
public enum NavigateBtnEnum { Shop, Base, Home, Garage, Event, None }

/// <summary>Icons on the battle screen that stand for no buff of the tables; negative, so that no buff id meets them.</summary>
public enum BuffHUDType { WMAoEClear = -1000000, PaladinPassive3 = -999999, ApparitionAbility = -999998 }

/// <summary>How far a harmful state on the squad has come.</summary>
public abstract class ADeBuffStat
{
    public bool isOn;
    public float fillAmount;
}

public sealed class ToxicGasStat : ADeBuffStat
{
    public bool isTakeDamage;
}
