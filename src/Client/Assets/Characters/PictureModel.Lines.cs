namespace VEM.Assets;

public partial class PictureModel
{
    /// <summary>The lines that the character says when it is tapped.</summary>
    public List<IReactionModel> Reactions { get; private set; } = [];

    /// <summary>The lines with the highest priority. Each of them is said once before the others follow.</summary>
    public List<IReactionModel> PriorityReactions { get; } = [];

    public List<IReactionModel> Greetings { get; private set; } = [];

    /// <summary>Sets the lines that the character says when it is tapped.</summary>
    public IPictureModel SetReactions(List<IReactionModel> reactions)
    {
        Reactions = reactions;
        PriorityReactions.Clear();
        int highest = reactions.Count == 0 ? 0 : reactions.Max(reaction => reaction.Priority);
        if (highest > 1)
            PriorityReactions.AddRange(reactions.Where(reaction => reaction.Priority == highest));
        return this;
    }

    public IPictureModel SetGreetings(List<IReactionModel> greetings)
    {
        Greetings = greetings;
        return this;
    }

    public IReactionModel? GetReaction()
    {
        if (PriorityReactions.Count == 0)
            return Pick(Reactions);
        IReactionModel? chosen = Pick(PriorityReactions);
        PriorityReactions.Remove(chosen!);
        return chosen;
    }

    public IReactionModel GetReaction(int index) => Reactions[index];

    public IReactionModel GetReaction_priority(int index)
    {
        IReactionModel reaction = PriorityReactions[index];
        PriorityReactions.RemoveAt(index);
        return reaction;
    }

    public IReactionModel? GetGreeting() => Greetings.Count == 0 ? null : Greetings[Chance.Random.Next(Greetings.Count)];

    public IReactionModel GetGreeting(int index) => Greetings[index];

    public List<string> GetVoicePathList() => [.. Reactions.Select(reaction => reaction.Voice.GetPath())];

    public List<string> GetGreetingPathList() => [.. Greetings.Select(greeting => greeting.Voice.GetPath())];

    /// <summary>Returns a random line, if possible one that the player has not heard yet.</summary>
    static IReactionModel? Pick(List<IReactionModel> lines)
    {
        IReactionModel[] unheard = [.. lines.Where(line => !line.Unlock)];
        IReadOnlyList<IReactionModel> candidates = unheard.Length > 0 ? unheard : lines;
        return candidates.Count == 0 ? null : candidates[Chance.Random.Next(candidates.Count)];
    }
}
