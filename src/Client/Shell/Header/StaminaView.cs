namespace VEM.Header;

/// <summary>The header's stamina plate.</summary>
[FromTemplate]
public class StaminaView : Component
{
    VEMTextLabel stamina = null!;

    public void UpdateStamina(string value) => stamina.SetText(value);
}
