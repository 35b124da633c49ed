/*
 * Declares the report button's subscription with an empty body: calling it subscribes nothing.
 */
namespace VEM.Home;

// The reports.
public sealed partial class HomePresenter
{
    void SubscribeOnClickReportBtn() { }
}
