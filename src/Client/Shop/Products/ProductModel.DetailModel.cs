namespace VEM.Shop;

partial class ProductModel
{
    /// <summary>One thing that an exchange gives, and what the item detail popup shows.</summary>
    /// <param name="Reward">All that it has in common with the rewards of other features.</param>
    public sealed record DetailModel(RewardDetail Reward)
    {
        public static DetailModel Nothing { get; } = new(new RewardDetail(RewardType.None, 0));

        /// <summary>What it turns into for a player who has it already.</summary>
        public int ChangePieceCount { get; private init; }

        public string PieceIllustId { get; private init; } = "";

        public bool IsBoy { get; private init; }

        public string RemainingTime { get; private init; } = "";

        public bool IsExpirationAlert { get; private init; }

        /// <summary>The character whose own equipment it is; 0 for none.</summary>
        public int EquipUnitIllustId { get; private init; }

        // These tell of the best piece of its kind that the player has.
        public int EquipLimitBreakCount { get; private init; }
        public int EquipMaxLimitBreakCount { get; private init; }
        public bool IsEquipAwake { get; private init; }
        public int EquipResonanceCount { get; private init; }
        public int MaxEquipResonanceCount { get; private init; }

        /// <summary>Null for anything but a character's pieces.</summary>
        public PieceNeed? Need { get; private init; }

        /// <summary>A character whom the player has already.</summary>
        public bool BecomesPieces => Reward is { Type: RewardType.Chara, HaveCount: > 0 };

        /// <summary>A sister who is there already becomes something else too.</summary>
        public bool Converts => BecomesPieces || (Reward is { Type: RewardType.Sister, HaveCount: > 0 } && ChangePieceCount > 0);

        public static DetailModel Of(ProductDetailEntity record) =>
            new(RewardDetail.Of(record) with { IsTransformed = true })
            {
                ChangePieceCount = record.convert_item_count,
                PieceIllustId = record.convert_item_illust_id,
                IsBoy = record.is_boy > 0,
                RemainingTime = record.limit_date_text,
                IsExpirationAlert = record.is_expiration_alert > 0,
                EquipUnitIllustId = record.equip_unit_illust_id,
                EquipLimitBreakCount = record.equip_limit_break_count,
                EquipMaxLimitBreakCount = record.equip_max_limit_break_count,
                IsEquipAwake = record.is_equip_awake > 0,
                EquipResonanceCount = record.equip_resonance_count,
                MaxEquipResonanceCount = record.equip_max_resonance_count,
                Need = record.unit_rarity_up_cost_list is [_, ..] steps ? new PieceNeed(steps, record.have_count) : null,
            };

        /// <param name="costume">It counts for characters alone.</param>
        public string GetThumbPath(CostumeType costume) => (Reward with { IsTransformed = costume == CostumeType.Combat }).GetPath();

        public string GetPiecePath() => $"Assets/AssetBundles/Sprites/Item/S/{PieceIllustId}.png";
    }
}
