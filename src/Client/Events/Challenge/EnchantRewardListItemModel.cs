namespace VEM.Events;

/// <summary>What the steps of one stage pay, highest first.</summary>
public sealed class EnchantRewardListItemModel
{
    /// <param name="myStepDamage">The player's best total damage on this stage.</param>
    public EnchantRewardListItemModel(EnchantRewardListEntity entity, long myStepDamage, string stageName)
    {
        (StageName, ClassType) = (stageName, entity.class_type);
        IEnumerable<EnchantQuestDamageRewardList> steps = entity.reward_list_by_need_total_damage;
        int myStep = steps.Reverse().TakeWhile(step => step.need_total_damage <= myStepDamage).LastOrDefault()?.step ?? DamageSteps.NoStep;
        DropList = [.. steps.Select(step => EnchantDropDataModel.Of(step, myStep))];
    }

    public List<EnchantDropDataModel> DropList { get; }
    public string StageName { get; }
    public int ClassType { get; }

    /// <summary>The row that a list begins at: the player's step, or else the lowest.</summary>
    public int MyStepIndex => DropList.FindLastIndex(drop => drop.IsMyStep) is >= 0 and int mine ? mine : DropList.Count - 1;

    /// <summary>Pairs reward lists with their stages by position; one that has no stage is measured against no damage.</summary>
    public static EnchantRewardListItemModel[] Of(EnchantRewardListEntity[] lists, IEnumerable<(long Damage, string Name)> stages)
    {
        (long Damage, string Name)[] known = [.. stages];
        return
        [
            .. lists.Select(
                (list, place) =>
                    place < known.Length ? new(list, known[place].Damage, known[place].Name) : new EnchantRewardListItemModel(list, 0, "")
            ),
        ];
    }

    /// <summary>Its steps as rows of a list.</summary>
    public ListModel Rows() =>
        ListModel.OfClickable(DropList.Select((drop, place) => new PopupEnchantQuestRewardListItemModel(drop, place)));
}
