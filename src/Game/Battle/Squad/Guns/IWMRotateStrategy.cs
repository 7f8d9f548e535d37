namespace Drellix.Game.Battle.Squad;

/// <summary>Turns a gun to the main target, in each physics step.</summary>
public interface IWMRotateStrategy
{
    void Init(PlayerShooterInfo shooterInfo, Transform rotateRig);

    void Rotate();
}

public static class WMRotateStrategyCreator
{
    public static IWMRotateStrategy CreateRotator(string rotateScript) => Scripts.Create<IWMRotateStrategy>(rotateScript);
}
