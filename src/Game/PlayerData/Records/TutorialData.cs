/*
 * Remembers which tutorials the player has completed. A record read without its list begins anew
 * in Validate, so SetCompleteStep and ToString can count on a list once Init or Validate has run.
 */
namespace Drellix.Game.PlayerData.Records;

public sealed class TutorialData : IData
{
    public bool IsComplete { get; set; }

    /// <summary>Tutorials completed, each once.</summary>
    public List<int> CompletedSteps { get; set; }

    public void Init()
    {
        IsComplete = false;
        CompletedSteps = [];
    }

    public void Validate()
    {
        if (CompletedSteps is null) Init();
    }

    public void SetCompleteStep(int stepId)
    {
        if (!CompletedSteps.Contains(stepId)) CompletedSteps.Add(stepId);
    }

    public override string ToString() => "Steps completed: " + string.Concat(CompletedSteps.Select(step => $"{step}, "));
}
