/*
 * Shows place, name, text and rewards of one deployment, or clears and hides itself for null,
 * which BarrackPresenter passes when the list is empty.
 */
namespace Drellix.Game.UI.Base;

/// <summary>What a deployment is about and what it may bring.</summary>
public sealed class DeploymentDetailInfo : Component
{
    [Setting] TextWidget _descriptionText;
    [Setting] RewardInfo[] _rewards = [];
    [Setting] TextWidget _placeName;
    [Setting("Shows a model with a TripGoal.")] Stage _place;

    public IReadOnlyList<RewardInfo> Rewards => _rewards;

    /// <param name="deployment">Null when there is nothing to tell.</param>
    public void Show(DeploymentData? deployment)
    {
        Object.SetActive(deployment is not null);
        // An ID of -1 stands for no deployment.
        _place.Model?.GetBelow<TripGoal>()?.Show(deployment?.ID ?? -1);
        _placeName.Text = deployment is null ? "" : LocalizationManager.GetTranslation(deployment.MissionName);
        _descriptionText.Text = deployment is null ? "" : LocalizationManager.GetTranslation(deployment.DescriptionText);
        for (int i = 0; i < _rewards.Length; i++)
        {
            // Comparing with null is false, so without a deployment each slot is hidden, as are
            // slots beyond its rewards. RewardProbability must be at least as long as Reward,
            // since both are read with the same index.
            if (i < deployment?.Reward.Length) _rewards[i].Init(deployment.Reward[i], deployment.RewardProbability[i]);
            else _rewards[i].Hide();
        }
    }
}
