using Meta.Mail;
using Server.Chat;
using UI.Chat;
using UI.Hub;
using UI.Mail;
using UI.Promocodes;

namespace Installers;

sealed class SocialInstaller : Installer
{
    public override void Hub(ServiceList services) => services
        .Add<MailManager>()
        .Add<ChatProvider>()
        .Add(new HubEntry(HubSide.Menu, 20, () => new MailHubButton()))
        .Add(new HubEntry(HubSide.Menu, 30, () => new PromoCodesHubButton()))
        .Add(new HubEntry(HubSide.Chat, 0, () => new ChatLine()));
}
