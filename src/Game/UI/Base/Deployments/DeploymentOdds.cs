namespace Drellix.Game.UI.Base;

/// <summary>What a group of staff may expect of a deployment.</summary>
/// <param name="SuccessRate">From 0 to 1.</param>
/// <param name="Loss">Chance in percent that a member is lost, if it succeeds.</param>
public readonly record struct DeploymentOdds(float SuccessRate, int Loss)
{
    /// <summary>From here on a chance is good, and fair.</summary>
    const float GoodRate = 0.5f, FairRate = 0.25f;

    public static DeploymentOdds Of(DeploymentData deployment, int power)
    {
        float success = SuccessOf(deployment, power);
        return new DeploymentOdds(success, GetStaffLossRate(success, deployment.StaffLoss));
    }

    public static float SuccessOf(DeploymentData deployment, int power) =>
        MathF.Min(GetSuccessRate(power, deployment.CombatPower), deployment.CapSuccess / 100f);

    /// <summary>The colour of a chance.</summary>
    public static Paint ToneOf(float successRate, Paint good, Paint fair, Paint poor) =>
        successRate >= GoodRate ? good : successRate >= FairRate ? fair : poor;

    /// <summary>Two thirds when both sides are equally strong.</summary>
    public static float GetSuccessRate(float power, float enemyPower) =>
        enemyPower == 0 ? 1 : MathF.Round(1 - MathF.Pow(3, -MathF.Pow(power / enemyPower, 1.5f)), 2);

    /// <summary>Half of the staff when it cannot succeed, nobody when it must; the nearest of the percents that the table allows.</summary>
    public static int GetStaffLossRate(float successRate, IEnumerable<int> percents)
    {
        float expected = 50 - 50 * MathF.Pow(successRate, 1.3f);
        return percents.MinBy(percent => MathF.Abs(percent - expected));
    }
}
